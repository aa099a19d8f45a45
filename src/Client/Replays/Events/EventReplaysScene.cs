/*
 * Opens three replay popups in turn without a server. The territory and shopping popups get
 * delegates that answer their requests at once, while the knockout popup is handed its data
 * directly. Each delegate is set before its popup opens, so that the first request already meets
 * it.
 */
namespace ZarnGame.Client;

/// <summary>The replay popups of the union's events and of the knockout, with made-up answers.</summary>
public sealed class EventReplaysScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var territory = Manager.GetPopup<TerritoryReplayPopup>();
        // Stage 1 gets two replays; the others succeed with an empty answer, which the step
        // without replays needs.
        territory.RequestReplayList = static (key, answer) => answer(key.Stage == 1
            ? new(GameOPResultCode.Success, [SampleReplays.Entry(1), SampleReplays.Entry(2)], new() { [1] = [1840, 960] })
            : new(GameOPResultCode.Success));
        territory.SetData(new() { stageDBEntities = [new() { Key = 1 }, new() { Key = 2 }, new() { Key = 3 }] });
        Manager.PopupDirectly<TerritoryReplayPopup>();
        Step("Stage without replays", () => territory.stageFilter.Choose(1));
        Step("Shopping event", ShowShoppingEvent);
        Step("Knockout", () =>
        {
            // Removes the popup of the step before, so that only the new one is on screen.
            Manager.ClearPopUp();
            var winner = string.Format(Localizer.GetLocalization("KOUICategory", "Replay_Winner"), "Kenta");
            Manager.PopupDirectly<KO_OneReplayInfoPopup>()!.SetData(new(), new(), SampleReplays.Entry(2), winner);
        });
    }

    private void ShowShoppingEvent()
    {
        // Each name is also the member's key, which ties the fights below to the union's members.
        string[] names = ["Alexandra", "Kenta", "Mirabel", "Tilda"];
        var portraits = ProfilePhotoExcelManager.Instance.GetList();
        var player = Player;
        // Changes the current player's own data, which stays so after this step.
        player.unionShoppingActivity = new();
        player.playerUnion = new()
        {
            unionMembers = names.Index().ToDictionary(
                static member => member.Item,
                member => new UnionMemberData { memberTinyData = new() { playerName = member.Item, portraitID = portraits[member.Index].Id } }),
        };
        var now = TimeControl.GetNowTime();
        // Spreads the fights over time: now, then 7, 14 and 21 hours ago.
        var fights = names.Select((name, i) => new UnionShoppingActMemberRecordDBEntity { MemberKey = name, recordTime = now.AddHours(-7 * i) }).ToList();
        Manager.ClearPopUp();
        // Any page gets the same four fights but a total of 45, so the popup has more than one
        // page to offer.
        Manager.GetPopup<GuildEvent_ReplayPopup>().SendRequest = (_, page, answer) =>
            answer(new(GameOPResultCode.Success, new GetShoppingActReplayListResponse(page.startIndex, fights, totalCount: 45)));
        Manager.PopupDirectly<GuildEvent_ReplayPopup>();
    }
}
