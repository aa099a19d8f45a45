using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Records a tutorial step; <see cref="cheatCode"/> is the name of its flag.</summary>
[ProtoContract]
public sealed class TutorialCheatRequest : RequestBase
{
    [ProtoMember(10)] public string cheatCode = "";
    [ProtoMember(20)] public bool skipFlag;

    public TutorialCheatRequest() { }

    public TutorialCheatRequest(string? cheatCode, bool skipFlag = false)
    {
        this.cheatCode = cheatCode ?? "";
        this.skipFlag = skipFlag;
    }

    public override int Code => (int)RelayOperationCode.TutorialCheatOperation;
}
