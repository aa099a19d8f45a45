/*
 * Leave checks first whether the union still holds the player, and stops with a message if so.
 * Otherwise Question builds a list of consequences from the player's present state, and the
 * request is sent from the callback of that question. A successful answer closes the union info
 * popup.
 */
namespace ZarnGame.Client;

/// <summary>Says beforehand what stands against leaving a union, and what it costs.</summary>
internal static class UnionLeaving
{
    private static string OwnKey => Player.playerDBEntity!.PlayerKey;

    public static void Leave()
    {
        // Null means that nothing holds the player. Otherwise the end minus the present time is
        // the wait that the message names, and no question is asked.
        if (Player.UnionHoldsUntil(OwnKey) is { } end)
        {
            Screens.ShowLifeTimeMessage(UnionTexts.Get("LeaveAfterEvent", TimeControl.GetTimeFormatShort(end - TimeControl.GetNowTime(), showZero: false)), 3);
            return;
        }
        Screens.Ask(Question(), static () => ConnectionController.Instance.SendLeaveUnionRequest(OwnKey, static answer =>
        {
            if (answer.Result.IsGeneralSuccsess()) Screens.ClosePopupDirectly<UnionInfoPopup>();
        }));
    }

    private static string Question()
    {
        var union = Player.playerUnion!;
        var points = Player.unionMemberData?.memberDBEntity?.TotalDonatePoint ?? 0;
        // Uses the same check that the gift request is sent with, so a gift the player couldn't
        // take isn't counted as a loss.
        var gifts = union.sharedGifts.Keys.Count(static key => new UnionGift_ReceiveGiftGOP(key).check(Player).IsGeneralSuccsess());
        // A union without fighters gives null here, and the comparison with true turns that into
        // false.
        var hasFought = union.activityFighters?.Values.Any(static fighters => fighters.Contains(OwnKey)) == true;

        List<string> lines = [UnionTexts.Get("LeaveUnionCheck")];
        if (Player.unionAskingCard is { isAlreadyRecieve: false, ReceiveNumber: > 0 and var copies }) lines.Add(UnionTexts.Get("LeaveKeepsCopies", copies));
        if (points > 0) lines.Add(UnionTexts.Get("LeaveLosesPoints", points));
        if (gifts > 0) lines.Add(UnionTexts.Get("LeaveLosesGifts", gifts));
        if (hasFought) lines.Add(UnionTexts.Get("LeaveKeepsRewards"));
        return string.Join('\n', lines);
    }
}
