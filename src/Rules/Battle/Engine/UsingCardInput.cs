namespace ZarnGame;

public partial class UsingCardInput;
