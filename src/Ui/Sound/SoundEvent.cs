/*
 * Lists the interface's sound events; SoundCheck looks entries up by prefix and member name, so
 * renaming a member means renaming its entry.
 */
namespace ZarnGame.Ui;

/// <summary>What the interface makes sounds for.</summary>
public enum SoundEvent
{
    ButtonClick = 0,
    TabClick = 1,
    PageClick = 2,
    ButtonGrey = 3,
    PopupOpen = 4,
    PopupClose = 5,
    ButtonBattle = 11,
    ChestEnter = 21,
    ChestFirstOpen = 22,
    ChestSingleGet = 23,
    ChestFinish = 24,
    ChestValueChanging = 25,
    LevelUpStart = 31,
    LevelUpOneValue = 32,
}
