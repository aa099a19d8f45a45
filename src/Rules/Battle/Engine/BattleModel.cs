namespace ZarnGame;

public partial class BattleModel;
