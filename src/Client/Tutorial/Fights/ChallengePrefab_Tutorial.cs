using Engine;

namespace ZarnGame.Client;

/// <summary>The way to the tutorial's fights, until their reward is taken.</summary>
public class ChallengePrefab_Tutorial : ChallengePrefabBase
{
    /// <summary>Adds the second hero of the reward to the picture.</summary>
    [Part] public SceneObject twoRewardBG = null!;

    public override int Order => 0;
    public override bool isShowRedHint => TutorialFightsV2Popup.IsClearAllTutorial;
    public override bool isShowNewTag => TutorialFightsV2Popup.IsDue && base.isShowNewTag;

    protected override string TextPrefix => "Tutorail";

    public override void SetData()
    {
        Object.Active = TutorialFightsV2Popup.IsDue;
        twoRewardBG.Active = GameDefinitions.Instance.SHOW_SECOND_REWARD_CHAR;
        base.SetData();
    }

    protected override void Open() => TutorialFightsV2Popup.UpdateTutorialMode();
}
