/*
 * Chooses between two destinations by one test, HasPopup, which is asked afresh each time. The
 * click, the hint and the caption all depend on it, so they change together when the player
 * qualifies for the solo event.
 */
namespace ZarnGame.Client;

/// <summary>The lobby's challenge button. It leads straight to the story until the solo event unlocks, and then to the <see cref="ChallengePopup"/>.</summary>
internal sealed class ChallengeButton : LobbyFeature
{
    public override string ButtonId => "challenge";

    public override bool IsButtonShown => SystemConstraintExcelManager.Instance.IsSystemAvalible(ButtonId);

    public override bool HasHint => HasPopup ? Screens.GetPopup<ChallengePopup>().IsShowRedHintInMainPanel() : ChallengePrefab_StoryMode.HasNews;

    /// <summary>
    /// A missing row of requirements counts as not qualified, which leaves the button leading to
    /// the story.
    /// </summary>
    private static bool HasPopup => SystemConstraintExcelManager.Instance.GetDataByID("singlebattle")?.CheckIfPlayerQualified(Player) == true;

    public override void OnClick()
    {
        if (HasPopup) ChallengePopup.Open();
        else Screens.ShowPanel<PvEStoryModePanel>();
    }

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(button);
        // The highest ELO ever reached counts, not the present one, so a button once earned isn't
        // lost by defeats. Other versions keep what the base has set.
        if (Player.IsInFourCardTutorialVersion)
            button.SetInteractableAndGrey(Player.playerDBEntity!.HighestELO >= GameDefinitions.Instance.OPEN_BTN_CHALLENGE_HIGHEST_ELO);
        var face = button.GetComponent<ChallengeButtonFace>()!;
        face.single_mode_btn_text.Content =
            HasPopup ? Localizer.GetLocalization("UIChallengePopup", "Title") : Localizer.GetLocalization("StoryMode", "StoryModeTag");
        face.ShowTutorialReward(Player is { playerDBEntity.tutorialType: AfterLoginAction.GuidedTutorialType, IsInFourCardTutorialVersion: false }
            && !PvEStoryModePanel.CheckGetTutorialReward());
    }
}
