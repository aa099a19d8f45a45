namespace ZarnGame;

/// <summary>The way to the tutorial's fights, until their reward is taken.</summary>
public class ChallengePrefab_Tutorial : ChallengePrefabBase
{
    public override int Order => 0;
    public override bool isShowRedHint => TutorialFightsV2Popup.IsClearAllTutorial;
    public override bool isShowNewTag => TutorialFightsV2Popup.IsDue && base.isShowNewTag;

    protected override string TextPrefix => "Tutorail";

    public override void SetData()
    {
        Object.Active = TutorialFightsV2Popup.IsDue;
        base.SetData();
    }

    protected override void Open() => TutorialFightsV2Popup.UpdateTutorialMode();
}
