using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of the scored single-battle event.</summary>
[ProtoContract]
public class SingleBattleMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public string singleBattleId { get; set; } = "";
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30)] public DateTime finishTime { get; set; }
    [ProtoMember(35)] public int sequnceValue { get; set; }
    /// <summary>The drawn rule of each group, in the order in which they are scored.</summary>
    [ProtoMember(40)] public Dictionary<string, SingleBattlePointRuleDBEntity> pointRuleDic { get; set; } = [];
    [ProtoMember(50)] public string enemyAIID { get; set; } = "";
    [ProtoMember(60)] public int mapID { get; set; }
    [ProtoMember(70)] public List<SingleBattleStartingBuffDBEntity> startBuffs { get; set; } = [];
    [ProtoMember(80)] public PlayerOrder_SingleBattle playersTurnOrder { get; set; }
    [ProtoMember(90)] public long firstThreshold { get; set; }
    [ProtoMember(91)] public long secondThreshold { get; set; }
    [ProtoMember(92)] public long thirdThreshold { get; set; }
    [ProtoMember(110)] public string leaderboardId { get; set; } = "";
}

public enum PlayerOrder_SingleBattle
{
    PlayerFirst = 0,
    PlayerSecond = 1,
    /// <summary>Drawn at random.</summary>
    WhatEver = 2,
}
