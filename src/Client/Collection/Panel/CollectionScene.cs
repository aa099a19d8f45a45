/*
 * Logs in, shows the player bar and the deck panel, and then defines named steps that drive the
 * panel through its own handlers. The steps share one panel and one filter, so their order
 * matters.
 */
namespace ZarnGame.Client;

/// <summary>The collection of a week-old account: each of its pages, and the filter.</summary>
public sealed class CollectionScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        Manager.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        var panel = Manager.ShowPanel<NewCardDeckPanel>();
        // The search includes inactive objects, so the filter is found even while it is closed.
        var filter = panel.GetComponentInChildren<NewCardDeckPanel_Filter>(includeInactive: true)!;
        Step("missing cards", () => panel.OnClick_CardTab(11));
        Step("filter", () =>
        {
            filter.ToggleValueChange("trap");
            filter.OpenClosePanel();
        });
        // The tag chosen in the step before is not reset here.
        Step("no match", () =>
        {
            filter.ToggleValueChange("wonder");
            filter.OpenClosePanel();
        });
        Step("heroes", () => panel.OnClick_CharTab(1));
        Step("party", () => panel.ShowPartyCardPage(0));
        Step("dice", () => panel.ShowDicePage(0));
        Step("wonders", () => panel.ShowWonderPage(0));
        // This search skips inactive objects, so a wonder has to be on show already.
        Step("wonder skins", () => panel.GetComponentInChildren<WonderInAllPanel>()!.OnClick_ChangeSkin());
    }
}
