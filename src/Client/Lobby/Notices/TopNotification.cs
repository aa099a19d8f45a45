namespace ZarnGame.Client;

/// <summary>A notice that waits in the <see cref="TopNotificationBar"/>.</summary>
public class TopNotification
{
    public TopNotification(PlayerMissionDBEntity before, int progress)
    {
        mission = before;
        missionAfterProgress = progress;
        noticeType = before.mission_type == EMissionType.MedalAchieve ? TopNotificationType.MedalAchieve : TopNotificationType.missionProgress;
    }

    public TopNotification(UnionCard_DonateCardEvent donation) =>
        (receiveDonateCardEvent, noticeType, receiveCardNum) = (donation, TopNotificationType.receiveDonateCard, 1);

    public TopNotificationType noticeType { get; }

    /// <summary>The mission as it was before the progress.</summary>
    public PlayerMissionDBEntity? mission { get; }

    public int missionAfterProgress { get; set; }

    public UnionCard_DonateCardEvent? receiveDonateCardEvent { get; }

    /// <summary>How many donations of one member the notice stands for.</summary>
    public int receiveCardNum { get; set; }
}

public enum TopNotificationType
{
    missionProgress = 0,
    receiveDonateCard = 1,
    MedalAchieve = 2,
}
