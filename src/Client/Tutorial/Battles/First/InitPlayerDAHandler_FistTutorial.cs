/*
 * Stages the opening of the first tutorial battle and keeps the input panel hidden until the story
 * is over. ExecuteDAInternal brings the rival, waits for a missile to strike, brings the player
 * and sets the story flag. The flag lives in the shared tempFlagTable: SetStoryCanStart writes the
 * default value, and any other value means that the story is over. Inputs, quest bars and panels
 * follow, and FinishHandler comes last.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The rival arrives first, the player after the prologue's missiles; then the tutorial tells its story.</summary>
public class InitPlayerDAHandler_FistTutorial : ClientDAHandlerBase_FistTutorial<InitPlayerDA>
{
    private const float Pause = 1;

    /// <summary>Seconds without a leaf after which the story counts as over.</summary>
    private const float Patience = 2;

    private static GameDefinitions Names => GameDefinitions.Instance;
    private static Dictionary<string, string> Flags => ClientDataController.Instance.clientLocalData.tempFlagTable;

    public static void SetStoryCanStart() => Flags[Names.FIRST_TUTORIAL_STORY_START_FLAG_NAME] = Names.FIRST_TUTORIAL_STORY_START_DEFAULT_NAME;

    /// <summary>
    /// A flag that was never set counts as not over, just like the default value.
    /// </summary>
    public static bool CheckPreStoryIsOver() =>
        Flags.TryGetValue(Names.FIRST_TUTORIAL_STORY_START_FLAG_NAME, out var value) && value != Names.FIRST_TUTORIAL_STORY_START_DEFAULT_NAME;

    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        StopWatching();
        ClientBattleControllerBase.DrawInputPanel(false);
        InitPlayerDAHandler.CreateTokens(controller);
        var seats = controller.runtimeModel.players.Select(static player => player.playerIndex).ToLookup(controller.IsSelf);
        foreach (var rival in seats[false]) InBattleCutDAHandler.Bring(controller, rival);

        var (prologue, hasStruck) = (Screens.GetPopup<TutorialProloguePopup>(), false);
        prologue.AfterMissileDel = () => hasStruck = true;
        // The first explosion is enough. The wait also ends if the popup is gone or expects no
        // missile, as with an empty MissilePos, because hasStruck would then stay false.
        yield return Wait.Until(() => hasStruck || prologue == null || !prologue.WillStrike);
        yield return Wait.Seconds(Pause);
        foreach (var own in seats[true]) InBattleCutDAHandler.Bring(controller, own);
        yield return Wait.Seconds(Pause);

        SetStoryCanStart();
        // Only time without a current leaf adds up, so a long story is not cut short, and the
        // battle still goes on if the flag never changes.
        for (var silence = 0f; !CheckPreStoryIsOver() && silence < Patience; silence += Clock.FrameTime)
        {
            if (TutorialRuntimeManager.instance is { currentLeaf: not null }) silence = 0;
            yield return null;
        }

        controller.RefreshInputs(EUIType.Init);
        ClientBattleControllerBase.DrawInputPanel(true);
        QuestBars.Open(controller.campaignController.campaignExcel);
        yield return Wait.Seconds(Pause);
        Screens.InitPanelAtGameStart(controller.dataModel);
        FinishHandler(action);
    }
}
