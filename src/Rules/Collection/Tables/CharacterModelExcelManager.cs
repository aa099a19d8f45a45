/*
 * Groups the skins by character and finds the default skin, and from it the model name, within a
 * character's group.
 */
namespace Morvia.Game.Entity;

public sealed class CharacterModelExcelManager : ExcelManager<CharacterModelExcelManager, CharacterModelExcelEntity, string>
{
    private readonly RowGroups<int, CharacterModelExcelEntity> byCharacter;

    public CharacterModelExcelManager() => byCharacter = GroupBy(model => model.charCardID);

    /// <summary>
    /// A missing group becomes an empty list, so GetDefaultModelExcel can search it and throw its
    /// own exception.
    /// </summary>
    public List<CharacterModelExcelEntity> GetModelListByCharID(int charID) => byCharacter.Find(charID) ?? [];

    public CharacterModelExcelEntity GetDefaultModelExcel(int charCardID) =>
        GetModelListByCharID(charCardID).Find(model => model.IsDefaultModel)
        ?? throw new KeyNotFoundException($"Character {charCardID} has no default model");

    public string GetModelNameByCharID(int charID) => GetDefaultModelExcel(charID).modelName;
}
