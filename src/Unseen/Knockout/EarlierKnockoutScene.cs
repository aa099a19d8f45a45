/*
 * Logs in on a fixed date, shows the reward panel, and in the next step replaces it with a tree of
 * linked nodes filled from the held bracket, plus one card without data beside it. The last step
 * clicks the final node, so it needs the step before it to have stored that node.
 */
namespace ZarnGame.Unseen;

/// <summary>A season that has ended, in a bracket of linked nodes.</summary>
public sealed class EarlierKnockoutScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 14, 10, 0));
        Manager.ShowPanel<Knockout_RewardPanel>();
        SingleKoSchedulePlayerBehaviour? final = null;
        Step("linked nodes", () =>
        {
            Manager.HidePanel<Knockout_RewardPanel>();
            final = ShowLinkedNodes(KnockoutUI.Held!);
            var unknown = StaticDataGetter.Templates.Instantiate(nameof(CardInKnockoutPanel), Canvas.Transform)!;
            unknown.Rect.AnchoredPosition = new(-600, 0);
            unknown.GetComponent<CardInKnockoutPanel>()!.SetData();
        });
        Step("player text", () => final!.OnClick_Player());
    }

    private SingleKoSchedulePlayerBehaviour ShowLinkedNodes(KnockoutForClientData data)
    {
        List<SingleKoSchedulePlayerBehaviour> nodes = [];
        var final = StaticDataGetter.Templates.Instantiate("KnockoutTreeFinal", Canvas.Transform)!.GetComponent<SingleKoSchedulePlayerBehaviour>()!;
        final.Init(data.getMaxFight()!.tier, 0, nodes.Add, null);
        // Each node looks up its match by the tier and index that Init gave it, so the filling has
        // to wait until Init has collected the whole tree.
        foreach (var node in nodes) node.SetDataBySelfFight(data.getFight(node.tier, node.index)!, data.GetParentFight(node.tier, node.index), Describe);
        return final;

        void Describe(KnockoutFightDBEntity? fight) =>
            Manager.PopupDirectly<KnockoutSinglePlayerInfoPopUp>()!.SetText(data.PlayerOf(fight?.GetWinnerKey())?.tinyData?.playerName ?? "");
    }
}
