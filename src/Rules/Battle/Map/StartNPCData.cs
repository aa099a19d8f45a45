using ProtoBuf;

namespace ZarnGame;

/// <summary>An NPC that the map itself places when a battle starts.</summary>
[ProtoContract]
public class StartNPCData
{
    [ProtoMember(10)] public int x;
    [ProtoMember(20)] public int y;
    /// <summary>The id of a row of the NPC table.</summary>
    [ProtoMember(30)] public string npcName = "";
    [ProtoMember(40)] public int npcLv;

    public StartNPCData() { }

    public StartNPCData(int x, int y, string npcName, int npcLv)
    {
        this.x = x;
        this.y = y;
        this.npcName = npcName;
        this.npcLv = npcLv;
    }
}
