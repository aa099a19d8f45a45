/*
 * Logs in with a week-old account and goes from the search tab through an application and a search
 * by name to the founding of a union. The steps depend on their order, since each works with the
 * tab or popup that earlier ones have left open.
 */
namespace ZarnGame.Client;

/// <summary>A player without a union looks for one, and then founds their own.</summary>
public sealed class UnionSearchScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var panel = Manager.ShowPanel<UnionPanel>();
        // The cast needs the panel to open on the search tab, and throws on another one.
        var find = (FindUnionSubPanel)panel.CurrentSubPanel!;
        var player = Player;
        Step("first visit", () =>
        {
            player.ClearFlag(PlayerData.SkipFirstVisits);
            TutorialRuntimeManager.StaticRecheckTutorial();
        });
        Step("info", () =>
        {
            // Sets the flag again that the step before has cleared.
            player.SetFlag(PlayerData.SkipFirstVisits, "true");
            find.GetComponentInChildren<ListedUnionPrefab>()!.OnClick_UnionObject();
        });
        Step("apply", () => Manager.GetPopup<UnionInfoPopup>().OnClick_RequestJoin());
        Step("nothing", () =>
        {
            Manager.ClearPopUp();
            find.OnClick_AdvanceSearch();
            find.unionNameInputField.Value = "Dice Friends";
            find.OnClick_SearchUnion();
        });
        Step("create", () => panel.OpenPanelNew(EUnionSubType.CreateUnion));
        Step("badges", () => Create().form.OnClick_BrowseBadge());
        Step("locations", () =>
        {
            Manager.ClearPopUp();
            Create().form.OnClick_BrowseLocation();
        });
        Step("founded", () =>
        {
            Manager.ClearPopUp();
            Create().unionName.Value = "Dice Friends";
            Create().OnClick_CreateUnion();
        });
        Step("settings", EditUnionSettingPopup.Open);

        // Looks up the current tab at each call, because the cast succeeds only once "create" has
        // opened that page.
        CreateUnionSubPanel Create() => (CreateUnionSubPanel)panel.CurrentSubPanel!;
    }
}
