/*
 * Logs the player in and runs other requests behind that login. Login uses the platform account if
 * the store is authenticated and otherwise, or when that fails, the device id. loginState carries
 * the progress: callers that arrive during an attempt poll it instead of starting another. A
 * callback says only that the attempt has ended; HaveLoggedIn says how. WhenLoggedIn is the gate
 * for requests, and LogInAgain renews the platform sign-in and the login after an error.
 */
using System.Collections;
using Engine.Host;

namespace SaveLoad;

public static partial class PlayfabManager
{
    private static string TitleId => Outside.Settings.Get("backend.title", "7C1E");

    /// <summary>Calls back once the attempt has ended, well or not.</summary>
    public static void Login(Action callback, bool showPlayfabCustomLoginWarning)
    {
        if (IsWaitingForLoginServerResponse())
        {
            FrameTasks.Run(PollForLoginResult(callback));
            return;
        }
        // Set before the first step, so that a Login call made while the answer is pending joins
        // this attempt. It also replaces an earlier success, so HaveLoggedIn is false until the
        // new answer.
        loginState = LoginState.WAIT_SERVER_RESP;
        Attempt(callback, () =>
        {
            if (StoreManager.IsAuthed())
                LoginWithAccount(callback, showPlayfabCustomLoginWarning, isSecondTry: false);
            else
                LoginCustom(callback, showPlayfabCustomLoginWarning);
        });
    }

    /// <summary>An error ends the login, also one in a late step; otherwise everybody would wait for its answer for ever.</summary>
    private static void Attempt(Action callback, Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Log.Error("Playfab: Login failed due to exception: " + e.Message);
            // The state must leave WAIT_SERVER_RESP before the callback runs: the callback may
            // look at it, and the polling callers stop only on this change.
            loginState = LoginState.COMPLETED_FAIL;
            Log.Guard(callback);
        }
    }

    private static IEnumerator PollForLoginResult(Action callback)
    {
        while (IsWaitingForLoginServerResponse())
            yield return null;
        callback();
    }

    /// <summary>Without a login code the platform's sign-in is asked once more, then the player is known by the device.</summary>
    private static void LoginWithAccount(Action callback, bool showPlayfabCustomLoginWarning, bool isSecondTry) =>
        GetGoogleServerAuthCode(code =>
        {
            if (code.Length > 0)
            {
                LoginGoogle(code, callback, showPlayfabCustomLoginWarning);
                return;
            }
            // One repeat is the limit. Without it, an account that is signed in but yields no code
            // would go round for ever.
            if (isSecondTry)
            {
                LoginCustom(callback, showPlayfabCustomLoginWarning);
                return;
            }
            StoreManager.OnAuthFailed();
            StoreManager.Authenticate(false, () =>
            {
                if (StoreManager.IsAuthed())
                    LoginWithAccount(callback, showPlayfabCustomLoginWarning, isSecondTry: true);
                else
                    LoginCustom(callback, showPlayfabCustomLoginWarning);
            });
        });

    /// <summary>
    /// Has its own Attempt because it is also reached from store and backend callbacks, which can
    /// run after the one in Login has returned.
    /// </summary>
    public static void LoginCustom(Action callback, bool showPlayfabCustomLoginWarning) => Attempt(callback, () =>
    {
        Log.Message("Playfab: Logging in via Custom...");
        Outside.Backend.LoginWithCustomId(TitleId, DeviceId.Get(), createAccount: true, answer =>
        {
            Log.Message("Playfab: Got player id: " + answer.PlayFabId + (answer.NewlyCreated ? " as a new account." : " which had already existed."));
            // Set before OnLoginSuccess, whose callback may start requests that check
            // HaveLoggedIn.
            loginState = LoginState.COMPLETED_SUCCESS_CUSTOM;
            if (showPlayfabCustomLoginWarning && !Main.dontStoreAuthenticate)
                UiManager.showPlayfabCustomLoginWarning = true;
            OnLoginSuccess(answer, callback);
        }, error =>
        {
            Log.Warning("Playfab: Custom Login Error: " + error.Message);
            loginState = LoginState.COMPLETED_FAIL;
            callback();
        });
    });

    public static void LoginGoogle(string authCode, Action callback, bool showPlayfabCustomLoginWarning)
    {
        Log.Message("Playfab: Logging in via the platform account...");
        Outside.Backend.LoginWithPlatformCode(TitleId, authCode, createAccount: true, answer =>
        {
            Log.Message("Playfab: Login via google is successful.");
            loginState = LoginState.COMPLETED_SUCCESS_VIA_STORE;
            OnLoginSuccess(answer, callback);
        }, error =>
        {
            Log.Warning("Playfab: Error logging in via google: " + error.Message);
            // A failed platform login is not the end: the state stays at waiting until the custom
            // login has answered, so nobody is called back too early.
            LoginCustom(callback, showPlayfabCustomLoginWarning);
        });
    }

    /// <summary>Answers with a one-time code of the signed-in platform account, or an empty text.</summary>
    public static void GetGoogleServerAuthCode(Action<string> callback) => Outside.GameService.GetServerAuthCode(callback);

    private static void OnLoginSuccess(BackendLogin answer, Action callback)
    {
        playerId = answer.PlayFabId;
        allPlayfabIds ??= [];
        // Adding only unknown ids keeps the list in order of first use and free of duplicates.
        if (!allPlayfabIds.Contains(playerId))
            allPlayfabIds.Add(playerId);
        // The player id may differ from the last one, and so may the save behind it.
        checkForPlayfabData = true;
        callback();
    }

    /// <summary>
    /// Runs a request as a logged-in player: at once, or after one attempt to log in. An error raised on the way is
    /// logged and counts as a failure.
    /// </summary>
    private static void WhenLoggedIn(string task, Action request, Action onFailure)
    {
        // Makes onFailure run at most once. If onFailure itself throws inside a Try, the catch
        // calls Fail again, and this flag ends it there.
        bool hasFailed = false;
        // Try sees only what is thrown while the step itself runs; an error that the backend
        // reports later must be handled in the request's own error callback.
        if (HaveLoggedIn())
            Try(request);
        else
            Try(() => LogInAgain(() => Try(HaveLoggedIn() ? request : Fail)));

        void Try(Action step)
        {
            try
            {
                step();
            }
            catch (Exception e)
            {
                Log.Error("Error while " + task + ": " + e.Message);
                Fail();
            }
        }

        void Fail()
        {
            if (hasFailed)
                return;
            hasFailed = true;
            onFailure();
        }
    }

    /// <summary>
    /// The platform sign-in goes first, because Login chooses its way by StoreManager.IsAuthed.
    /// </summary>
    private static void LogInAgain(Action callback) => StoreManager.Authenticate(false, () => Login(callback, true));
}
