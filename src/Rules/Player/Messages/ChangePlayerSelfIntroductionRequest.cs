/*
 * Sends the new text with which a player introduces themselves;
 * ChangePlayerSelfIntroductionResponse carries the result.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerSelfIntroductionRequest : RequestBase
{
    /// <summary>
    /// Null is left out of the message, whereas an empty text is written.
    /// </summary>
    [ProtoMember(10)] public string? selfInroductionToChange;

    public ChangePlayerSelfIntroductionRequest() { }

    public ChangePlayerSelfIntroductionRequest(string? selfInroductionToChange) => this.selfInroductionToChange = selfInroductionToChange;

    public override int Code => (int)RelayOperationCode.ChangePlayerSelfIntroductionOperation;
}
