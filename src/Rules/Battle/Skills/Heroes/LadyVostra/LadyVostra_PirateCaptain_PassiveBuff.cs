/*
 * Leaves its behaviour to LostLifeCardPassiveBase, which gets param2 cut to an integer.
 */
namespace ZarnGame;

public class LadyVostra_PirateCaptain_PassiveBuff(CardLevelExcelEntity levelRow) : LostLifeCardPassiveBase(levelRow, (int)levelRow.param2);
