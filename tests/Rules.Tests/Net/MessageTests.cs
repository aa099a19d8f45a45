/*
 * Checks the message tables of OperationClient and the text codec of OperationBase. The round trip
 * covers the registered requests, responses and events with values from MessageSample, while other
 * tests use reflection to find types that cannot carry a result or a zero. The rest pins down the
 * encoded form of single messages and how bad input is handled on both sides.
 */
using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using ProtoBuf;

namespace ZarnGame;

public class MessageTests
{
    private static readonly Type[] Messages =
        [.. OperationClient.RequestTypes.Values, .. OperationClient.ResponseTypes.Values, .. OperationClient.EventTypes.Values];

    public MessageTests() => ShippedContent.Load();

    [Fact]
    public void EveryMessageSurvivesTheCodecWithAllItsMembersUnderADecimalComma()
    {
        // InvariantCulture is read-only, so a clone is changed. Any number passed through text in
        // the current culture would now use a comma, while Describe stays invariant and compares
        // both sides alike.
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberDecimalSeparator = ",";
        CultureInfo.CurrentCulture = culture;

        Assert.All(Messages, type =>
        {
            var sent = (OperationBase)new MessageSample().Create(type);
            var received = OperationBase.Deserialize(type, OperationBase.Serialize(sent));
            Assert.Equal(MessageSample.Describe(sent), MessageSample.Describe(received));
        });
    }

    [Fact]
    public void EveryRequestHasAResponseThatCanCarryARefusal()
    {
        // Except works in one direction: it lists the responses whose number has no request.
        Assert.Equal([(int)RelayOperationCode.FailSequenceOperation], OperationClient.ResponseTypes.Keys.Except(OperationClient.RequestTypes.Keys));
        // The number -171 is put in as the result and read back; a response that returns anything
        // else cannot carry a refusal. Each request type needs a public parameterless constructor
        // here.
        var withoutResult = OperationClient.RequestTypes.Values
            .Select(static type => OperationClient.CreateResponse((RequestBase)Activator.CreateInstance(type)!, (GameOPResultCode)(-171)))
            .Where(static response => (int)response.ResultCode != -171)
            .Select(static response => response.GetType().Name);
        Assert.Equal(["KnockoutGetDetailAndReplayResponse", "Test_FixCampaignFlagResponse", "VersionCheckResponse"], withoutResult.Order());
    }

    /// <summary>A zero is not written, so it arrives as the starting value unless the member is required or declares that value as its default.</summary>
    [Fact]
    public void OnlyTheseMembersCannotCarryAZero()
    {
        // A member that starts at -1 and is sent as 0 would be left out and read back as -1. The
        // query finds such members by comparing a fresh object with zero. Nullable members drop
        // out because their zero is null, and the flags of -1 admit non-public constructors too.
        var found =
            from type in typeof(OperationBase).Assembly.GetTypes()
            where type.GetCustomAttribute<ProtoContractAttribute>(inherit: false) is { SkipConstructor: false }
            where !type.IsAbstract && !type.ContainsGenericParameters && type.GetConstructor((BindingFlags)(-1), []) != null
            let fresh = Activator.CreateInstance(type, nonPublic: true)
            from member in MessageSample.NumberedMembers(type)
            where MessageSample.TypeOf(member).IsValueType && !member.GetCustomAttribute<ProtoMemberAttribute>()!.IsRequired
            let zero = Activator.CreateInstance(MessageSample.TypeOf(member))
            where !member.IsDefined(typeof(DefaultValueAttribute)) && zero is Enum or bool or int or long or float or double
            where !Equals(MessageSample.Read(member, fresh), zero)
            select $"{member.DeclaringType!.Name}.{member.Name}";

        // Keep this list sorted, as the found names are. Distinct is needed because an inherited
        // member turns up once for each derived type.
        string[] intended = ["CustomLogResponse.result", "FriendFightWaitingRoomEvent.friendRoomId", "GetListReplaySetting.gameMode"];
        Assert.Equal(string.Join(" ", intended), string.Join(" ", found.Distinct().Order()));
    }

    [Fact]
    public void TheOperationIdTravelsBesideTheBody()
    {
        var text = OperationBase.Serialize(new DeleteDeckRequest(7) { operationId = 99 });
        // Byte 80 is the protobuf key for field 10 as a varint (10 * 8 + 0), and 7 is the deck
        // key. The id 99 is absent; the decoded request takes 12 from the argument instead.
        Assert.Equal(Convert.ToBase64String([80, 7]), text);
        var request = Assert.IsType<DeleteDeckRequest>(OperationClient.DecodeRequest(35, 12, text));
        Assert.Equal((12, 7), (request.operationId, request.deckKey));
        Assert.Equal("", OperationBase.Serialize(new LogOutRequest()));
    }

    /// <summary>
    /// The last text is valid Base64, but its bytes are no valid message, so both stages of
    /// decoding are covered.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("not Base64!")]
    [InlineData("////")]
    public void AMalformedTextDecodesToNull(string? text) => Assert.Null(OperationBase.Deserialize<DeleteDeckRequest>(text));

    /// <summary>
    /// Writing differs from reading: a null list element raises an exception for the caller instead
    /// of yielding null.
    /// </summary>
    [Fact]
    public void AMessageThatCannotBeEncodedThrows() =>
        Assert.ThrowsAny<Exception>(() => OperationBase.Serialize(new GetOtherPlayerSmallDataRequest([null!])));
}
