namespace Ui;

// Shows charms on cards.
public partial class UiManager
{
    public void UpdateSoloCharmCard(CharmCard charmCard, CharmEffectData charmData, bool skipProgressBar)
    {
        if (charmCard.onlyCardBack)
            return;
        charmCard.charmIcon.Picture = spritesCharmEffectIcon[charmData.baseData.id];
        charmCard.background.Picture = GetCharmCardFace(charmData.baseData.charmType);
        charmCard.ShowLevel(charmData.level);
        if (!skipProgressBar)
            charmCard.ShowCopies(charmData);
    }

    public void UpdateCharmOptionCard(CharmEffectData charm, CharmOptionCard card, bool skipProgresBar)
    {
        UpdateSoloCharmCard(card.charmCard, charm, skipProgresBar);
        card.charmCardInfo.Show(charm);
        Utility.SetImageAlpha(card.charmCardInfo.descBackground, 0f);
    }

    /// <summary>What makes a charm fire, as in "Every 5 shields".</summary>
    public static string GetCharmCondition(CharmEffectData charm, bool showUpgrade) =>
        LM.Get("CHARM_CONDITION_DESC") + " " + charm.GetActivationDesc(showUpgrade);
}
