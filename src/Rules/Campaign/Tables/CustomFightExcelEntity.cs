/*
 * Describes a scripted fight and assembles the data for playing it. The manager finds the fight's
 * row, resolves both sides through the player table and adds the forced throws stored under the
 * same fight id. The player's side is built with a deck only if its row forces one; the AI's side
 * is built with its deck and without any owned cards.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A scripted fight.</summary>
[ProtoContract]
public class CustomFightExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public int arenaLv { get; init; }
    [ProtoMember(12)] public int arenaSettingId { get; init; }
    [ProtoMember(19)] public PlayerOrder_SingleBattle TurnOrder { get; init; }
    [ProtoMember(40)] public string aiPersonality { get; init; } = "";
    [ProtoMember(50)] public string playerBattleData { get; init; } = "";
    [ProtoMember(55)] public string aiBattleData { get; init; } = "";
    [ProtoMember(60)] public string audioName { get; init; } = "";

    public override string ID => id;

    /// <summary>The arena level's standard board, unless the row names another.</summary>
    public int BoardId => arenaSettingId > 0 ? arenaSettingId : ArenaExcelManager.Instance.GetDataByLv(arenaLv, EArenaType.Standard)!.mapIds[0];

    /// <summary>
    /// With WhatEver, playerIndex still yields 0 and aiIndex 1, so only this flag tells that the
    /// order is open.
    /// </summary>
    public bool isRandomStart => TurnOrder == PlayerOrder_SingleBattle.WhatEver;

    /// <summary>
    /// PlayerSecond gives the player 1 and the AI 0; any other order, WhatEver included, gives 0
    /// and 1.
    /// </summary>
    public int playerIndex => TurnOrder == PlayerOrder_SingleBattle.PlayerSecond ? 1 : 0;

    public int aiIndex => 1 - playerIndex;

    /// <summary>
    /// Null if playerBattleData names no row, in which case the manager returns no fight data at
    /// all.
    /// </summary>
    public CustomFightPlayerExcelEntity? CustomFightPlayerExcel_Self => CustomFightPlayerExcelManager.Instance.GetDataByID(playerBattleData);

    public CustomFightPlayerExcelEntity? CustomFightPlayerExcel_Enemy => CustomFightPlayerExcelManager.Instance.GetDataByID(aiBattleData);
}

public sealed class CustomFightExcelManager : ExcelManager<CustomFightExcelManager, CustomFightExcelEntity, string>
{
    /// <param name="ownCards">The player's cards by id, for rows that ask for the player's own level.</param>
    /// <returns><c>null</c> if the fight or one of its sides has no row.</returns>
    public CustomFightData? GetCustomFightDataByID(string id, IReadOnlyDictionary<int, CardDBEntity>? ownCards) =>
        GetDataByID(id) is { CustomFightPlayerExcel_Self: { } self, CustomFightPlayerExcel_Enemy: { } enemy } fight
            ? new()
            {
                mapLv = fight.arenaLv,
                isRandomStart = fight.isRandomStart,
                playerIndex = fight.playerIndex,
                aiIndex = fight.aiIndex,
                aiPersonality = fight.aiPersonality,
                myData = self.isUseForceDeck ? CustomFightPlayerData.WithDeck(self, ownCards) : CustomFightPlayerData.WithoutDeck(self),
                aiData = CustomFightPlayerData.WithDeck(enemy, ownCards: null),
                forceStepData = CustomFightForceStepExcelManager.Instance.GetForceStepData(id),
                audioName = fight.audioName,
            }
            : null;
}
