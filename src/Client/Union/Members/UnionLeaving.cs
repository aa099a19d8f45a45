namespace ZarnGame.Client;

/// <summary>Leaving a union and removing a member. Both say beforehand what stands against it, and leaving what it costs.</summary>
internal static class UnionLeaving
{
    private static string OwnKey => Player.playerDBEntity!.PlayerKey;

    public static void Leave()
    {
        if (IsHeld(OwnKey, "LeaveAfterEvent")) return;
        Screens.Ask(Question(), static () => ConnectionController.Instance.SendLeaveUnionRequest(OwnKey, static answer =>
        {
            if (answer.Result.IsGeneralSuccsess()) Screens.ClosePopupDirectly<UnionInfoPopup>();
        }));
    }

    public static void Remove(string memberKey)
    {
        if (!IsHeld(memberKey, "RemoveAfterEvent")) ConnectionController.Instance.SendKickMemberRequest(memberKey);
    }

    /// <summary>Shows until when the member has to stay, if they do.</summary>
    private static bool IsHeld(string memberKey, string textId)
    {
        if (Player.UnionHoldsUntil(memberKey) is not { } end) return false;
        Screens.ShowLifeTimeMessage(UnionTexts.Get(textId, TimeControl.GetTimeFormatShort(end - TimeControl.GetNowTime(), showZero: false)), 3);
        return true;
    }

    private static string Question()
    {
        var union = Player.playerUnion!;
        var points = Player.unionMemberData?.memberDBEntity?.TotalDonatePoint ?? 0;
        var gifts = union.sharedGifts.Keys.Count(static key => new UnionGift_ReceiveGiftGOP(key).check(Player).IsGeneralSuccsess());
        var hasFought = union.activityFighters?.Values.Any(static fighters => fighters.Contains(OwnKey)) == true;

        List<string> lines = [UnionTexts.Get("LeaveUnionCheck")];
        if (Player.unionAskingCard is { isAlreadyRecieve: false, ReceiveNumber: > 0 and var copies }) lines.Add(UnionTexts.Get("LeaveKeepsCopies", copies));
        if (points > 0) lines.Add(UnionTexts.Get("LeaveLosesPoints", points));
        if (gifts > 0) lines.Add(UnionTexts.Get("LeaveLosesGifts", gifts));
        if (hasFought) lines.Add(UnionTexts.Get("LeaveKeepsRewards"));
        return string.Join('\n', lines);
    }
}
