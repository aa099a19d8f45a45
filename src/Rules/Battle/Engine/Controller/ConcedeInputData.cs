using ProtoBuf;

namespace ZarnGame;

/// <summary>A concession that waits until the battle's own thread applies it.</summary>
[ProtoContract]
public class ConcedeInputData
{
    [ProtoMember(10)] public int playerIndex;
    [ProtoMember(20)] public string playerKey = "";
    [ProtoMember(30)] public EConcedeStatus concedeStatus;

    public override string ToString() => $"player={playerIndex},{playerKey}, status={concedeStatus}";
}
