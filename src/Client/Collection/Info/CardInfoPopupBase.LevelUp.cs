/*
 * Offers level-ups in the info popup and carries them out. ShowOffers displays either the offers
 * or the text on where the card is found, and stores the highest level within reach. Both buttons
 * end in InnerLevelUp, which checks the operation, prepares the animation and sends the request.
 * ShowOffers must have run before QuickLevelUp, which relies on the stored level.
 */
using Engine;

namespace ZarnGame.Client;

public abstract partial class CardInfoPopupBase
{
    [Part] public SceneObject levelUpArea = null!;
    [Part] public LevelUpOffer levelUpOffer = null!;

    /// <summary>Shown when the player can pay for two levels or more at once.</summary>
    [Part] public LevelUpOffer quickLevelArea = null!;

    /// <summary>Lets the last level-up's experience and price fly to the resource bar; the level-up popup runs it when it closes.</summary>
    [NotCopied] public Action? ExpAnimation;

    public int quickLevelUpLv { get; private set; }

    public ButtonAnimationComponent cardLevelUpBtn => levelUpOffer.cardLevelUpBtn;

    public ButtonAnimationComponent cardLevelUpBtn_Quick => quickLevelArea.cardLevelUpBtn;

    public void LevelUp() => InnerLevelUp(1);

    /// <summary>
    /// InnerLevelUp expects a number of levels, not a target: from level 3 to a quickLevelUpLv of 6
    /// it gets 3.
    /// </summary>
    public void QuickLevelUp() => InnerLevelUp(quickLevelUpLv - Level);

    /// <summary>Tells the player why the grey button does nothing.</summary>
    protected abstract void ExplainRefusal(GameOPResultCode reason);

    private void InnerLevelUp(int levelOffset)
    {
        var operation = new LevelUpCardGOP(CardId, levelOffset);
        // A refused operation ends here, before a request is sent. At the top level it ends
        // without an explanation.
        if (operation.check(Player) is var result && !result.IsGeneralSuccsess())
        {
            if (!cardController.IsMaxLevel()) ExplainRefusal(result);
            return;
        }
        // Only stored here, and before the request goes out, so that it is in place when the
        // level-up popup closes.
        ExpAnimation = () =>
        {
            // Whoever goes on clicking after the celebration doesn't buy the next level.
            IgnorePressesUntilPause();
            ShowExpAnimation(operation.listOfReward!);
        };
        ConnectionController.Instance.SendLevelUpCardRequest(CardId, levelOffset);
    }

    private void ShowExpAnimation(List<SingleFinalRewardData> changes)
    {
        // Leaves out zero amounts and the card itself. The others start at the single-level
        // offer's panel, after a quick level-up too.
        foreach (var change in changes.Where(change => change is { quantity: not 0, rewardType: not FinalRewardType.SpecificCard }))
            ConnectionController.Instance.UpdatePlayerStat(change, hasOriginPos: true, levelUpOffer.gainExpPanel.Transform.Position);
    }

    private void ShowOffers()
    {
        levelUpArea.Active = OffersLevelUp;
        sourceArea.Active = !OffersLevelUp;
        // The two conditions combine into one text key: an unowned FFA card in the normal state
        // gives "NotOwnedParty", and in another state "FoundInParty".
        var isMissing = cardDeckPanelState == CardDeckPanelState.Normal && !OffersLevelUp;
        var party = cardController.cardExcel.GetCardArenaType() == EArenaType.FFA ? "Party" : "";
        sourceText.Content = Localizer.GetTextOrName("UICardInfo", (isMissing ? "NotOwned" : "FoundIn") + party, cardController.cardExcel.requiredArenaLevel);
        if (!OffersLevelUp) return;

        quickLevelUpLv = cardController.cardInfo.ReturnHighestLvToLevel(Player.playerDBEntity!);
        // At level 3 a reachable level of 4 hides the quick offer, since the ordinary button
        // already buys it; 5 shows it.
        quickLevelArea.Object.Active = quickLevelUpLv > Level + 1;
        var showsDiscount = deckType == EDeckType.Normal;
        levelUpOffer.Show(cardController, Level + 1, Localizer.GetLocalization("UICardInfo", "UpgradeText"), showsDiscount);
        quickLevelArea.Show(cardController, quickLevelUpLv, Localizer.GetTextOrName("UICardInfo", "quickLv", quickLevelUpLv), showsDiscount);
    }
}
