namespace ZarnGame;

/// <summary>Has a description but no effect of its own.</summary>
public class OldFarrow_BattleFarmer_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow);
