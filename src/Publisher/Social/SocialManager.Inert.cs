namespace com.Qyx.Wexa;

// Login, ranks and achievements of services that are not connected.
public partial class SocialManager
{
    public static event Action OnLoginFacebookSuccessed = delegate { };
    public static event Action OnLoginFacebookFailed = delegate { };
    public static event Action OnLogoutFacebookCompleted = delegate { };
    public static event Action OnShareFacebookComplete = delegate { };
    public static event Action OnShareFacebookError = delegate { };
    public static event Action OnInitFacebookCompleted = delegate { };
    public static event Action OnGetInfoFacebookUserCompleted = delegate { };
    public static event Action OnGetPictureFacebook = delegate { };
    public static event Action<bool> OnAuthenticateGameServices = delegate { };
    public static event Action<bool> OnSignOutGameServices = delegate { };

    public bool IsLoginGameServiceSuccess { get; set; }

    public bool EnableFacebook() => false;
    public bool IsInitFacebook() => false;
    public bool IsLoginFacebook() => false;
    public bool HasFacebookAccessTokenString() => false;
    public string GetFacebookAccessTokenString() => "";
    public void InitFacebook() { }
    public void LoginFacebook() { }
    public void LoginFacebook(List<string> permissions) { }
    public void GetInfoFacebookUser() { }
    public void ShareFacebookLink() { }
    public void ShareFacebook() { }
    public void ShareFacebook(int score) { }
    public void ShareFacebook(string linkDescription) { }
    public void AppRequest(List<string> listSend) { }
    public void GetPlayerInfo() { }
    public void GetPlayerPicture() { }
    public void GetFriends() { }
    public void GetInvitableFriends() { }
    public void GetScores() { }
    public void LoadFriendImgFromID(string userID, Action<object> callback) { }
    public void LoadImageWithFbId(string facebookId) { }
    public void LogoutFB() { }
    public void InitGameServices() { }
    public void SigninSocialServices() { }
    public void ProcessAuthentication(bool success) { }
    public void ShowLeaderBoard(string id, bool isShowWhenLogin) { }
    public void ShowLeaderBoard(bool isShowWhenLogin) { }
    public void SetLeaderBoard(string id, long value) { }
    public void SetLeaderBoard(string id, long value, Action<bool> callback) { }
    public void LogOutServices() { }
    public void UnlockAchievement(string id) { }
    public void IncrementAchievement(string id, int stepsToIncrement) { }
    public void ShowAchievementsUI() { }
}
