/*
 * Finds the crown mission and passes it to the button, and turns clicks into either a claim or an
 * information popup. Battle gains reach the bar in two stages: UpdateButton first shows the value
 * from before the battle, then OnCrownProgress adds the difference.
 */
using System.Numerics;

namespace ZarnGame.Client;

/// <summary>Connects the lobby's crown button to the crown mission.</summary>
internal sealed class CrownFeature : LobbyFeature
{
    public override string ButtonId => "crown";

    /// <summary>
    /// Null without a mission controller or a crown mission.
    /// </summary>
    private static PlayerMissionDBEntity? Mission => Player.missionController?.GetMissionsByType(EMissionType.CrownChest).Values.FirstOrDefault();

    /// <summary>
    /// Needs a loaded main panel, and throws without one.
    /// </summary>
    private MainPanel_CrownChestButton Button => (MainPanel_CrownChestButton)MainPanel.Loaded!.basicButtons[ButtonId];

    public override void OnClick()
    {
        var button = Button;
        // Reads the button's own copy of the mission, so what is claimed is what the player sees
        // as finished.
        if (button is { isMissionFinish: true, mission.Key: var key })
        {
            MainPanel.Loaded!.SetStartPos(button.imgChest.Transform.Position);
            new CompleteCrownMissionRequestAndResponseHandler(key).Send();
        }
        else if (Screens.PopupDirectly<ChestInfoForCrownPanel>() is { } info)
        {
            info.InitWithCrownMission(button.infoAnchor, button.GetChestData(), Mission);
        }
    }

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        var crown = (MainPanel_CrownChestButton)button;
        crown.NewMissionDue = LobbyFeatures.Get<QuestFeature>().CheckAndUpdateMission;
        if (!crown.progressBarIsRunning)
        {
            // Starts from the count before the pending gain, or passes -1 when no gain is pending.
            crown.SetData(Mission, PendingBattleGains.Instance.CrownProgress?.Before ?? -1);
            return;
        }
        // While the bar runs, only the mission is replaced, since SetData would set the bar anew.
        crown.SetMissionData(Mission);
        crown.ForceCloseRedHint();
    }

    public override void OnShowOver(MainPanel lobby)
    {
        if (Button.progressBarIsRunning) Button.FinishCheck();
    }

    public override void OnCrownProgress(int before, int after, Vector3 from)
    {
        if (Button.GetIsPassingUnlock()) Button.AddProgress(before, after, from);
    }
}
