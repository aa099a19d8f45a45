/*
 * Describes a boss fight stage by the id of its table row plus the choices stored for it. Map,
 * enemy AI and turn order are read through to the row and fall back to neutral values when it is
 * not found. The starting buffs are stored instead, and PopulateStartingBuff has to be called to
 * fill them from the row.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A stage of a union's boss fight.</summary>
[ProtoContract]
public class UnionBossFightStageDBEntity
{
    private UnionBossFightExcelEntity? mBossFightExcel;

    [ProtoMember(1)] public int Key { get; set; }
    [ProtoMember(20)] public int ShopActivityKey { get; set; }
    [ProtoMember(30)] public string stageExcelID { get; set; } = "";
    [ProtoMember(40)] public bool useExcelDefaultBuff { get; set; }
    [ProtoMember(50)] public bool useGuildOwnedBuff { get; set; }
    [ProtoMember(70)] public List<SingleBattleStartingBuffDBEntity> startBuffs { get; set; } = [];

    public UnionBossFightStageDBEntity() { }

    /// <summary>A copy without the starting buffs.</summary>
    public UnionBossFightStageDBEntity(UnionBossFightStageDBEntity source)
    {
        Key = source.Key;
        ShopActivityKey = source.ShopActivityKey;
        stageExcelID = source.stageExcelID;
        useExcelDefaultBuff = source.useExcelDefaultBuff;
        useGuildOwnedBuff = source.useGuildOwnedBuff;
    }

    /// <summary>
    /// Looks the row up again once stageExcelID differs from the cached row's id.
    /// </summary>
    public UnionBossFightExcelEntity? BossFightExcel =>
        mBossFightExcel?.stageId == stageExcelID ? mBossFightExcel : mBossFightExcel = UnionBossFightExcelManager.Instance.GetDataByID(stageExcelID);

    public string EnemyAIID => BossFightExcel?.enemyAIId ?? "";

    public int MapID => BossFightExcel?.mapId ?? 0;

    public PlayerOrder_SingleBattle PlayersTurnOrder => BossFightExcel?.playerTurnOrder ?? PlayerOrder_SingleBattle.WhatEver;

    /// <summary>Builds <see cref="startBuffs"/> anew from the table: the boss's first, then the player's.</summary>
    public void PopulateStartingBuff()
    {
        // Without a row the present startBuffs stay as they are.
        if (BossFightExcel is not { } row) return;
        // Assigning a new list leaves one that was handed out earlier unchanged.
        startBuffs = [];
        AddBuffs(row.bossDefaultBuffs, OwnerOfBuff_SingleBattle.AI);
        // The boss's buffs are added regardless of this flag, which governs only the player's.
        if (useExcelDefaultBuff) AddBuffs(row.playerDefaultBuffs, OwnerOfBuff_SingleBattle.Player);
    }

    private void AddBuffs(List<string> buffIds, OwnerOfBuff_SingleBattle owner)
    {
        // OfType drops the nulls of ids that have no row, so an unknown buff id is skipped and
        // does not stop the rest.
        foreach (var row in buffIds.Select(SpecialGeneralBuffExcelManager.Instance.GetDataByID).OfType<SpecialGeneralBuffExcelEntity>())
        {
            var buff = row.ProduceStartGameBuffData(null, owner, [], addToExclusion: false, out bool success);
            if (success) startBuffs.Add(buff);
        }
    }
}
