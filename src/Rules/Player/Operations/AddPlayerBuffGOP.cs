namespace ZarnGame;

/// <summary>
/// Lets a player gain more of something for some time. The same buff again lasts longer; another one of its group
/// takes its place.
/// </summary>
public class AddPlayerBuffGOP(string newBuffID, TimeSpan addTime) : GameOPBase
{
    /// <summary>The one that had to go.</summary>
    public PlayerBuffDBEntity? sameGroupBuff { get; private set; }
    public PlayerBuffDBEntity? newBuff { get; private set; }
    /// <summary>The one that lasts longer now.</summary>
    public PlayerBuffDBEntity? modifyBuff { get; private set; }

    public override GameOPResultCode check(PlayerData playerData) =>
        PlayerBuffExcelManager.Instance.GetDataByID(newBuffID) != null ? GameOPResultCode.Success : GameOPResultCode.NoBuffDataError;

    /// <summary>Without a check, for operations that have made it.</summary>
    public void AddBuff(PlayerData playerData)
    {
        var now = TimeControl.GetNowTime();
        var buffs = playerData.playerBuffs;
        if (buffs.TryGetValue(newBuffID, out var held))
        {
            held.EndTime = (held.EndTime > now ? held.EndTime : now) + addTime;
            modifyBuff = held;
            return;
        }
        string? group = PlayerBuffExcelManager.Instance.GetDataByID(newBuffID)?.BuffGroupID;
        sameGroupBuff = buffs.Values.FirstOrDefault(buff => buff.excel?.BuffGroupID == group);
        if (sameGroupBuff != null) buffs.Remove(sameGroupBuff.BuffID);
        newBuff = new PlayerBuffDBEntity { BuffID = newBuffID, PlayerKey = KeyOf(playerData), EndTime = now + addTime };
        buffs[newBuffID] = newBuff;
    }

    protected override void Apply(PlayerData playerData) => AddBuff(playerData);
}
