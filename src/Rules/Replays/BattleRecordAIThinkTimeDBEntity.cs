using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How long the computer thought about a move of a stored battle.</summary>
[ProtoContract]
public class BattleRecordAIThinkTimeDBEntity
{
    public int key { get; set; }
    public int recordPlayerKey { get; set; }
    public string aiClassName { get; set; } = "";
    public int turn { get; set; }
    public float thinkSeconds { get; set; }
    public int maxDepth { get; set; }
    public float startThinkTime { get; set; }
}
