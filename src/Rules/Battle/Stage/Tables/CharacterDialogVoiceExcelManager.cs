/*
 * Answers from the first row that matches both character and event; a pair without a row counts as
 * disabled.
 */
namespace Morvia.Game.Entity;

public sealed class CharacterDialogVoiceExcelManager : ExcelManager<CharacterDialogVoiceExcelManager, CharacterDialogVoiceExcelEntity, int>
{
    public bool GetEnableVoiceByIDAndType(int characterId, CharacterEvent characterEvent) =>
        GetList().Find(row => row.characterId == characterId && row.characterEvent == characterEvent)?.enable ?? false;
}
