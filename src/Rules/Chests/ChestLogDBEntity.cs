/*
 * Records one chest gain by copying the chest's key, owner, type and arena level, so the row stays
 * readable without the chest. The gain time is the moment when the record is built, not a time
 * read from the chest.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player has got a chest.</summary>
[ProtoContract]
public class ChestLogDBEntity
{
    public int key { get; set; }
    public int ReqResKey { get; set; }
    public int ChestDBKey { get; set; }
    public string playerKey { get; set; } = "";
    public string chestType { get; set; } = "";
    public int chestArenaLv { get; set; }
    public DateTime gainTime { get; set; }

    public ChestLogDBEntity() { }

    public ChestLogDBEntity(ChestDBEntity chest, int requestKey)
    {
        ReqResKey = requestKey;
        ChestDBKey = chest.Key;
        playerKey = chest.PlayerKey;
        chestType = chest.ChestTypeID;
        chestArenaLv = chest.ArenaLv;
        gainTime = TimeControl.GetNowTime();
    }
}
