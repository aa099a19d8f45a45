namespace ZarnGame;

public partial class DamageData;
