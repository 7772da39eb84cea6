// The engine keeps state of the class, so two drawings cannot run side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
