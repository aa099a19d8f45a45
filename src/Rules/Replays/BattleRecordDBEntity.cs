using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A stored battle, without what happened in it.</summary>
[ProtoContract]
public class BattleRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int mapId { get; set; }
    /// <summary>A replay plays only under the same rules.</summary>
    [ProtoMember(20)] public int version { get; set; }
    [ProtoMember(30)] public string mapName { get; set; } = "";
    [ProtoMember(40)] public int roomId { get; set; }
    [ProtoMember(50)] public DateTime startTime { get; set; }
    [ProtoMember(60)] public DateTime finishTime { get; set; }
    [ProtoMember(70)] public int arenaLv { get; set; }
    [ProtoMember(80)] public EGameMode gameMode { get; set; }
    [ProtoMember(90)] public int endGameTurn { get; set; }
    [ProtoMember(100)] public bool isNormalEnd { get; set; }
    [ProtoMember(105)] public bool isCloseByServer { get; set; }
    [ProtoMember(110)] public int recordScore { get; set; }
    [ProtoMember(120)] public int views { get; set; }
    [ProtoMember(130)] public int likes { get; set; }
    [ProtoMember(140)] public int shares { get; set; }
    [ProtoMember(150)] public int singleBattleRecordKey { get; set; }
    [ProtoMember(160)] public string battleStartRule { get; set; } = "";
    [ProtoMember(170)] public int mapSeed { get; set; }
    [ProtoMember(180)] public EArenaType arenaType { get; set; }

    /// <summary>Empty outside campaigns. A quest can end a battle in the middle of a move, so playback needs the quests too.</summary>
    [ProtoMember(190)] public string campaignID { get; set; } = "";

    /// <summary>Copies everything but the key and the map id.</summary>
    public void AbsorbPartialData(BattleRecordDBEntity other)
    {
        version = other.version;
        mapName = other.mapName;
        roomId = other.roomId;
        startTime = other.startTime;
        finishTime = other.finishTime;
        arenaLv = other.arenaLv;
        gameMode = other.gameMode;
        endGameTurn = other.endGameTurn;
        isNormalEnd = other.isNormalEnd;
        isCloseByServer = other.isCloseByServer;
        recordScore = other.recordScore;
        views = other.views;
        likes = other.likes;
        shares = other.shares;
        singleBattleRecordKey = other.singleBattleRecordKey;
        battleStartRule = other.battleStartRule;
        mapSeed = other.mapSeed;
        arenaType = other.arenaType;
    }

    public BattleRecordDBEntity Clone() => (BattleRecordDBEntity)MemberwiseClone();
}
