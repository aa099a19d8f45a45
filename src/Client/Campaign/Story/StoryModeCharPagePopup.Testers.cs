/*
 * Marks the current stage as cleared, or goes back by one, by sending campaign flags and
 * rebuilding the strip in the answer's callback. Both methods do nothing when no shown button is
 * the current stage.
 */
using Engine;

namespace ZarnGame.Client;

// Testers move through a series without battles. Only a developers' server serves them.
public partial class StoryModeCharPagePopup
{
    [Part] public SceneObject testButtonParent = null!;

    public SingleCharStageButton? GetCurrentStage() => ShownButtons.FirstOrDefault(static button => button.IsCurrentStage());

    public void Test_PassCurrentStage()
    {
        if (GetCurrentStage() is not { charStage.BattleID: var id }) return;
        new Test_FixCampaignFlagRequestAndResponseHandler([id], [true], _ =>
        {
            // Makes WasJustPassed true for this stage, so the pass animation plays when the page
            // is next shown.
            LocalData.justPassedCampaignID = id;
            UpdateStoryStage(Player);
        }).Send();
    }

    public void Test_BackToPreviousStage()
    {
        // Takes back two flags, the current stage's and its predecessor's. The first stage has no
        // predecessor, so nothing is sent.
        if (GetCurrentStage() is { charStage: var stage } && PvEStoryModeStageExcelManager.Instance.GetPreviousStage(stage.ID) is { } previous)
            new Test_FixCampaignFlagRequestAndResponseHandler([stage.BattleID, previous.BattleID], [false, false], _ => UpdateStoryStage(Player)).Send();
    }

    protected override void OnCreated() => testButtonParent.Active = GameDefinitions.Instance.AI_TEST_IS_ON;
}
