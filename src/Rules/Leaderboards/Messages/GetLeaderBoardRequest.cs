/*
 * Asks for a slice of one board, chosen by its type and by whom it ranks. Its operation code is
 * the same as that of GetLeaderBoardResponse, which ties the two together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLeaderBoardRequest : RequestBase
{
    [ProtoMember(10)] public ELeaderBoardType boardType;
    /// <summary>
    /// Left out, it is TopPlayers, whose value is 0, and not None, which is -1.
    /// </summary>
    [ProtoMember(20)] public ELeaderBoardTarget boardTarget;
    [ProtoMember(25)] public string? strParam;
    [ProtoMember(30)] public string? twd_subID;
    [ProtoMember(101)] public int mainKey;
    [ProtoMember(102)] public int startIndex;
    [ProtoMember(103)] public int itemCount;
    [ProtoMember(104)] public bool forceContainsMe;

    /// <summary>
    /// The serializer needs a constructor without parameters: it creates an empty request and then
    /// fills the members.
    /// </summary>
    public GetLeaderBoardRequest() { }

    public GetLeaderBoardRequest(
        ELeaderBoardType boardType,
        ELeaderBoardTarget boardTarget = default,
        string? strParam = null,
        string? twdSubID = null,
        int mainKey = 0,
        int startIndex = 0,
        int itemCount = 0,
        bool forceContainsMe = false)
    {
        this.boardType = boardType;
        this.boardTarget = boardTarget;
        this.strParam = strParam;
        twd_subID = twdSubID;
        this.mainKey = mainKey;
        this.startIndex = startIndex;
        this.itemCount = itemCount;
        this.forceContainsMe = forceContainsMe;
    }

    public override int Code => (int)RelayOperationCode.GetLeaderBoardOperation;
}

/// <summary>
/// The numbers are what gets serialized, so a kind must keep its number. An unset type reads as
/// SingleBattle.
/// </summary>
public enum ELeaderBoardType
{
    SingleBattle = 0,
    PayRankLeaderBoard = 1,
    FairFight = 2,
}
