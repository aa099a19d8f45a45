namespace ZarnGame;

public partial class DisplayActionBase;
