using Engine;

namespace ZarnGame.Unseen;

/// <summary>The frame of the mission screen that <see cref="MainQuestPanel"/> has replaced. Nothing opens it.</summary>
public class MissionPanel : UIPanelBase
{
    public const string SINGLE_MISSION_PREFAB_NAME = "SingleDailyMission";

    [Part] public Transform ActivityMissionPanel = null!;
    [Part] public Transform DailyRewardPanel = null!;
    [Part] public Transform scrollViewContentParent = null!;
    [Part] public SingleRewardInMissionPanel rewardForDailyRewardPre = null!;
    [NotCopied] public readonly List<SingleMissionObject> missionObject = [];
}

/// <summary>Marks a reward entry of the <see cref="MissionPanel"/>.</summary>
public class SingleRewardInMissionPanel : Component;
