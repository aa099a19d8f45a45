/*
 * Holds a message that stands alone: tutorialId is the whole key, with no sequence as in
 * LargeTutorialExcelEntity. Both implement ITutorialLine, so a talk box can show either.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A message of the tutorial.</summary>
[ProtoContract]
public class TutorialExcelEntity : DataWithID<string>, ITutorialLine
{
    [ProtoMember(10)] public string tutorialId { get; init; } = "";
    /// <summary>
    /// These member numbers differ from those of LargeTutorialExcelEntity (needTurn is 50 here and
    /// 30 there), so the data of one can't be read as the other.
    /// </summary>
    [ProtoMember(20)] public string portraitNameId { get; init; } = "";
    [ProtoMember(30)] public string portraitPic { get; init; } = "";
    [ProtoMember(40)] public bool isShowingWordByWord { get; init; }
    [ProtoMember(50)] public bool needTurn { get; init; }
    [ProtoMember(60)] public bool isPotraitLeft { get; init; }
    [ProtoMember(70)] public bool isContentUp { get; init; }

    public override string ID => tutorialId;

    public string portraitName => Localizer.GetLocalization(ITutorialLine.NameCategory, portraitNameId);

    /// <summary>
    /// The ID is also the key of the text, so renaming a tutorialId means renaming its localization
    /// entry.
    /// </summary>
    public string context => Localizer.GetLocalization(ITutorialLine.ContextCategory, ID);
}

public sealed class TutorialExcelManager : ExcelManager<TutorialExcelManager, TutorialExcelEntity, string>;
