/*
 * Holds one page of a conversation. Pages with the same tutorialId belong together, and
 * LargeTutorialExcelManager groups them and sorts them by sequence.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A page of a long tutorial message.</summary>
[ProtoContract]
public class LargeTutorialExcelEntity : DataWithID<string>, ITutorialLine
{
    [ProtoMember(10)] public string tutorialId { get; init; } = "";
    [ProtoMember(20)] public int sequence { get; init; }
    [ProtoMember(30)] public bool needTurn { get; init; }
    [ProtoMember(35)] public bool isPotraitLeft { get; init; }
    [ProtoMember(37)] public bool isContentUp { get; init; }
    [ProtoMember(40)] public string portraitNameId { get; init; } = "";
    [ProtoMember(50)] public string portraitPic { get; init; } = "";
    [ProtoMember(60)] public bool isShowingWordByWord { get; init; }

    /// <summary>
    /// Page 2 of "intro" has the ID "intro_2". The context property uses the same string as its
    /// localization key, so a change of format here also needs new keys for the texts.
    /// </summary>
    public override string ID => $"{tutorialId}_{sequence}";

    public string portraitName => Localizer.GetLocalization(ITutorialLine.NameCategory, portraitNameId);

    public string context => Localizer.GetLocalization(ITutorialLine.ContextCategory, ID);
}
