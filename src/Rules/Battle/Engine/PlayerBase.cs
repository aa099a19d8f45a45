namespace ZarnGame;

public partial class PlayerBase;
