using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A language of the game, with its name as the language button shows it.</summary>
[ProtoContract]
public class LanguageExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public string name { get; init; } = "";

    public override string ID => id;
}

public sealed class LanguageExcelManager : ExcelManager<LanguageExcelManager, LanguageExcelEntity, string>;
