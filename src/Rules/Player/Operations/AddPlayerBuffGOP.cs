namespace ZarnGame;

/// <summary>Gives a player a timed reward bonus. Adding the same buff again extends it; another buff of its group replaces it.</summary>
public class AddPlayerBuffGOP(string newBuffID, TimeSpan addTime) : GameOPBase
{
    /// <summary>The buff of the same group that was replaced.</summary>
    public PlayerBuffDBEntity? sameGroupBuff { get; private set; }
    public PlayerBuffDBEntity? newBuff { get; private set; }
    /// <summary>The buff that was extended.</summary>
    public PlayerBuffDBEntity? modifyBuff { get; private set; }

    public override GameOPResultCode check(PlayerData playerData) =>
        PlayerBuffExcelManager.Instance.GetDataByID(newBuffID) != null ? GameOPResultCode.Success : GameOPResultCode.NoBuffDataError;

    /// <summary>Adds the buff without a check, for operations that have already checked.</summary>
    public void AddBuff(PlayerData playerData)
    {
        var now = TimeControl.GetNowTime();
        var buffs = playerData.playerBuffs;
        if (buffs.TryGetValue(newBuffID, out var held))
        {
            held.EndTime = (held.EndTime > now ? held.EndTime : now) + addTime;
            held.ChangedAt = now;
            modifyBuff = held;
            return;
        }
        var group = PlayerBuffExcelManager.Instance.GetDataByID(newBuffID)?.BuffGroupID;
        sameGroupBuff = buffs.Values.FirstOrDefault(buff => buff.excel?.BuffGroupID == group);
        if (sameGroupBuff != null) buffs.Remove(sameGroupBuff.BuffID);
        newBuff = new PlayerBuffDBEntity { BuffID = newBuffID, PlayerKey = KeyOf(playerData), EndTime = now + addTime, ChangedAt = now };
        buffs[newBuffID] = newBuff;
    }

    protected override void Apply(PlayerData playerData) => AddBuff(playerData);
}
