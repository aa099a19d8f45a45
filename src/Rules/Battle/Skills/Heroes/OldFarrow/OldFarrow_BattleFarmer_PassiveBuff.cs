namespace ZarnGame;

/// <summary>Only has a text.</summary>
public class OldFarrow_BattleFarmer_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow);
