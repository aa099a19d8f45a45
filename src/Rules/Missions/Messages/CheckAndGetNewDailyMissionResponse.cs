/*
 * Returns the outcome of the daily mission check, with a mission controller and a date that a
 * caller may leave out.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CheckAndGetNewDailyMissionResponse : ResponseBase
{
    /// <summary>
    /// The member numbers identify the fields on the wire, so both ends must agree on them;
    /// declaration order doesn't matter.
    /// </summary>
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public PlayerMissionController? newMissionController;
    [ProtoMember(30)] public DateTime checkMissionDate;

    public CheckAndGetNewDailyMissionResponse() { }

    public CheckAndGetNewDailyMissionResponse(
        GameOPResultCode result,
        PlayerMissionController? newMissionController = null,
        DateTime checkMissionDate = default)
    {
        // With only a result given, the controller is null and the date is DateTime.MinValue.
        Result = result;
        this.newMissionController = newMissionController;
        this.checkMissionDate = checkMissionDate;
    }

    public override int Code => (int)RelayOperationCode.CheckAndGetNewDailyMissionOperation;
}
