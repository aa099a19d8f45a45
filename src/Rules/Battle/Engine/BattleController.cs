namespace ZarnGame;

public partial class BattleController;
