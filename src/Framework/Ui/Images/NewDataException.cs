namespace Lib;

public sealed class NewDataException() : Failure("The content server has bundles that this device lacks.");
