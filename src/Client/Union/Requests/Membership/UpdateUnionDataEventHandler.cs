/*
 * Takes over the union that the server sends. Store replaces the data, Show brings an open union
 * panel up to date according to the event's type, and ShowAnywhere deals with popups that can be
 * open without the panel. ForceUpdateUnion is the step both share.
 */
namespace ZarnGame.Client;

/// <summary>Replaces the player's whole union and their membership.</summary>
public sealed class UpdateUnionDataEventHandler : UnionEventHandler<UpdateUnionDataEvent>
{
    /// <summary>Closes the popups that may show an outdated union.</summary>
    public static void ForceUpdateUnion(bool showDefault)
    {
        Screens.ClosePopupDirectly<ClickPlayerSubPanel>();
        Screens.ClosePopupDirectly<SelectBadgePopup>();
        Screens.ClosePopupDirectly<EditUnionSettingPopup>();
        Screens.ClosePopupDirectly<UnionInfoPopup>();
        if (UnionPanel.Shown is { } panel) panel.ShowUI(Union.hasUnionData, showDefault);
    }

    protected override bool Store(UpdateUnionDataEvent update)
    {
        // An event without a union stores an empty one, which is how the player ends up without a
        // union after a kick.
        Player.playerUnion = update.unionData ?? new();
        Player.unionMemberData = update.memberData ?? new();
        // A card request isn't carried across a change of membership.
        if (update.type is UnionEventType.KickMember or UnionEventType.AcceptJoin) Player.unionAskingCard = null;
        if (update.type == UnionEventType.AcceptJoin) InstallTrackerManager.Instance.SendJoinUnionEvent();
        return true;
    }

    protected override void Show(UpdateUnionDataEvent update, UnionPanel panel)
    {
        panel.UpdateData();
        // Returns early so that a donation redraws the cards without switching the panel's view.
        if (update.type == UnionEventType.DonateCard)
        {
            panel.UpdateDonateCards();
            return;
        }
        if (update.type is UnionEventType.KickMember or UnionEventType.AcceptJoin)
        {
            UnionTexts.Toast(UnionTexts.Get(update.type == UnionEventType.KickMember ? "IsKicked" : "IsAccepted"));
            ForceUpdateUnion(showDefault: true);
            return;
        }
        panel.ShowUI(Union.hasUnionData, showDefault: update.type == UnionEventType.CreateUnion);
    }

    protected override void ShowAnywhere(UpdateUnionDataEvent update)
    {
        UnionInfoPopup.FollowOwnUnion();
        // An open reward panel is left undisturbed, even when the event forces an update.
        if (!update.forceUpdateUI || Screens.currentPopup is GetRewardPanel) return;
        // With the popup flag, the outdated popups are closed from the message's callback instead
        // of at once.
        if (update.forceUpdateUIShowPopup) Screens.Tell(UnionTexts.Get("UnionDataUpdated"), static () => ForceUpdateUnion(showDefault: true));
        else ForceUpdateUnion(showDefault: false);
    }
}
