/*
 * Describes a gift event to create: its text, its constraints, the number and length of its codes,
 * and the mail, given as an entity or by an id.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CreateGiftEventRequest : RequestBase
{
    [ProtoMember(1)] public string? giftEventStr;
    [ProtoMember(10)] public List<GiftCodeConstraintDBEntity>? eventConstraints;
    [ProtoMember(20)] public int numberOfCodeToCreate;
    [ProtoMember(30)] public int lengthOfCode;
    /// <summary>
    /// The number identifies the member in the serialized message, not its name or position, so a
    /// new member needs an unused number and existing ones must keep theirs.
    /// </summary>
    [ProtoMember(35)] public bool useNewMailTemplate;
    [ProtoMember(40)] public MailDBEntity? mailTemplate;
    [ProtoMember(50)] public string? mailExcelID;
    [ProtoMember(60)] public string? mainsLeadingStr;

    public CreateGiftEventRequest() { }

    /// <summary>
    /// Only the event text is required. Omitted counts are sent as 0 and omitted objects as null.
    /// </summary>
    public CreateGiftEventRequest(
        string? giftEventStr,
        List<GiftCodeConstraintDBEntity>? eventConstraints = null,
        int numberOfCodeToCreate = 0,
        int lengthOfCode = 0,
        bool useNewMailTemplate = false,
        MailDBEntity? mailTemplate = null,
        string? mailExcelID = null,
        string? mainsLeadingStr = null)
    {
        this.giftEventStr = giftEventStr;
        this.eventConstraints = eventConstraints;
        this.numberOfCodeToCreate = numberOfCodeToCreate;
        this.lengthOfCode = lengthOfCode;
        this.useNewMailTemplate = useNewMailTemplate;
        this.mailTemplate = mailTemplate;
        this.mailExcelID = mailExcelID;
        this.mainsLeadingStr = mainsLeadingStr;
    }

    public override int Code => (int)RelayOperationCode.CreateGiftEventOperation;
}
