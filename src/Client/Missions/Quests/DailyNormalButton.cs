using Engine;

namespace ZarnGame.Client;

/// <summary>A daily mission in the list. Its marker stays until it has been clicked, and returns when it can be collected.</summary>
public class DailyNormalButton : QuestButtonBase
{
    [Part] public Image missionImage = null!;
    [Part] public Text missionName = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    [NotCopied] public PlayerMissionDBEntity? mission;

    public void SetData(PlayerMissionDBEntity mission, Action buttonAction)
    {
        this.mission = mission;
        this.buttonAction = buttonAction;
        missionImage.Sprite = QuestLook.PictureOf(mission);
        missionName.Content = mission.GetMissionName();
        progressBar.UpdateBar(mission.progress, mission.GetRequrieProgress());
        SetBgImage(mission.progress >= mission.GetRequrieProgress());
        if (!mission.isCheck) SetNotCheckImage(false);
    }

    public override void OnClick()
    {
        base.OnClick();
        if (mission is { isCheck: false }) ConnectionController.Instance.SendCancelNewMissionFlagRequest([mission.Key]);
    }
}
