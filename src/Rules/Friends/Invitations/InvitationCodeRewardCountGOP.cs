namespace ZarnGame;

/// <summary>Checks that invitation rewards can be counted for an arena level.</summary>
public sealed class InvitationCodeRewardCountGOP(int arenaLV) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        ArenaExcelManager.Instance.GetDataByLv(arenaLV, EArenaType.Standard) == null ? GameOPResultCode.InvalidArenaLV : GameOPResultCode.Success;
}
