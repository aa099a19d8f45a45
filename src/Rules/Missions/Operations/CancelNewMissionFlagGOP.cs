/*
 * Sets isCheck on the listed missions, all or none: a single unknown key fails the check. An empty
 * list passes, even without a mission controller.
 */
namespace ZarnGame;

/// <summary>Marks missions as seen.</summary>
public sealed class CancelNewMissionFlagGOP(List<int> missionIdList) : GameOPBase
{
    /// <summary>
    /// Copied, so that later changes to the caller's list don't alter the keys that were checked.
    /// </summary>
    private readonly List<int> missionIdList = [.. missionIdList];

    public override GameOPResultCode check(PlayerData playerData) =>
        missionIdList.TrueForAll(key => playerData.missionController?.GetMission(key) != null) ? GameOPResultCode.Success : GameOPResultCode.MissionNotFound;

    protected override void Apply(PlayerData playerData)
    {
        foreach (var key in missionIdList) playerData.missionController!.GetMission(key)!.isCheck = true;
    }
}
