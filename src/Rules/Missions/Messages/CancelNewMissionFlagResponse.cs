/*
 * Answers the cancel-flag request with a result code and an optional list of mission ids.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelNewMissionFlagResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// The wire format can't tell an empty list from a missing one, so an empty list arrives as
    /// null.
    /// </summary>
    [ProtoMember(20)] public List<int>? missionIDList;

    public CancelNewMissionFlagResponse() { }

    public CancelNewMissionFlagResponse(GameOPResultCode result, List<int>? missionIDList = null)
    {
        Result = result;
        this.missionIDList = missionIDList;
    }

    public override int Code => (int)RelayOperationCode.CancelNewMissionFlagOperation;
}
