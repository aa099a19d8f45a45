/*
 * Holds the caption that ChallengeButton writes and a hint with one or two heroes, whose ids and
 * number come from the game's settings.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The caption of the lobby's challenge button, and the heroes that it promises to a newcomer.</summary>
public class ChallengeButtonFace : Component
{
    [Part] public Text single_mode_btn_text = null!;
    [Part] public SceneObject tutorialHint = null!;
    [Part] private Image card1 = null!;
    [Part] private Image card2 = null!;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public void ShowTutorialReward(bool isShown)
    {
        tutorialHint.Active = isShown;
        // A hidden hint loads no pictures.
        if (!isShown) return;
        card1.Sprite = StaticDataGetter.LoadRoleToken(Settings.TUTORIAL_REWARD_CHAR1_ID, "");
        card2.Sprite = StaticDataGetter.LoadRoleToken(Settings.TUTORIAL_REWARD_CHAR2_ID, "");
        card2.Object.Active = Settings.SHOW_SECOND_REWARD_CHAR;
    }

    /// <summary>
    /// Place 1 is the first hero; any other number opens the second.
    /// </summary>
    public void ShowCardInfo(int place) => CardInfoPopups.Open(place == 1 ? Settings.TUTORIAL_REWARD_CHAR1_ID : Settings.TUTORIAL_REWARD_CHAR2_ID);
}
