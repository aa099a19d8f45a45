using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A mail that the game sends.</summary>
[ProtoContract]
public class MailTemplateExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string contentId { get; init; } = "";
    [ProtoMember(20)] public bool titleNeedLocalize { get; init; }
    [ProtoMember(30)] public bool contentNeedLocalize { get; init; }

    public override string ID => id;
}

public sealed class MailTemplateExcelManager : ExcelManager<MailTemplateExcelManager, MailTemplateExcelEntity, string>;
