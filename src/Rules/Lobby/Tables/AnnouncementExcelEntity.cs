using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An announcement of the lobby.</summary>
[ProtoContract]
public class AnnouncementExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(5)] public int sequence { get; init; }
    [ProtoMember(10)] public DateTime startTime { get; init; }
    [ProtoMember(20)] public DateTime endTime { get; init; }
    [ProtoMember(30)] public string tabImage { get; init; } = "";
    [ProtoMember(40)] public string tabxImage { get; init; } = "";
    [ProtoMember(50)] public string bannerImage { get; init; } = "";
    [ProtoMember(60)] public string contentId { get; init; } = "";
    [ProtoMember(70)] public EButtonFunctionType buttonFunctionType { get; init; }
    [ProtoMember(80)] public string buttonFunctionParam { get; init; } = "";

    public override string ID => id;

    // Looked up until there is a text, then kept.
    public string title => Text("AnnouncementTitle", ref m_title);
    public string subtitle => Text("AnnouncementSubtitle", ref m_subtitle);
    public string context => Text("AnnouncementContext", ref m_context);

    private string m_title = "", m_subtitle = "", m_context = "";

    private string Text(string category, ref string kept) =>
        kept.Length > 0 ? kept : kept = Localizer.GetLocalization(category, contentId);
}

public enum EButtonFunctionType
{
    None,
    Battle,
    OpenURL,
}
